namespace Tovana.Contents.Math.MN405;

/// <summary>The theater, and the music of its band.</summary>
public sealed class MN405_Manager : FennikNormalShareData
{
    public MN405_Theater theater = null!;
    public SongParts sound = null!;
}
