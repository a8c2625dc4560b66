namespace Tovana.Contents.Logic.LD415;

internal enum DollFace
{
    Smiling,
    Singing,
    Asleep,
}
