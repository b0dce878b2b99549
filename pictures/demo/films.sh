#!/bin/sh
# Makes the demo mall's videos: the camera comes slowly closer to pictures that blend into each other.
set -e
cd "$(dirname "$0")/../../demo/pictures"

# film NAME SIZE PICTURE PICTURE PICTURE
film() {
  zoom="scale=3000:-1,zoompan=z=1+on/800:x=(iw-iw/zoom)/2:y=(ih-ih/zoom)/2:d=75:fps=25:s=$2,setsar=1"
  ffmpeg -y -v error -i "$3" -i "$4" -i "$5" -filter_complex "
    [0]$zoom[a];[1]$zoom[b];[2]$zoom[c];
    [a][b]xfade=duration=0.6:offset=2.4[ab];[ab][c]xfade=duration=0.6:offset=4.8" \
    -c:v libx264 -crf 27 -preset veryslow -pix_fmt yuv420p -movflags +faststart "videos/$1.mp4"
}

film season 960x540 videos/01.jpg videos/02.jpg videos/03.jpg
film teapot 600x600 goods/home-teapot.jpg goods/home-teapot-2.jpg goods/home-teapot.jpg
