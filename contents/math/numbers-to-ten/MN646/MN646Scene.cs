using Tovana.Contents.Math.MN452;

namespace Tovana.Contents.Math.MN646;

/// <summary>The meadow in the evening, with nine bugs that count for ten each.</summary>
public sealed class MN646Scene : MN452Scene
{
    protected override BugHunt Hunt => new(9, 10, MN646_SoundKey.kr_mn646_na2);

    protected override Backdrop Where => Backdrops.Garden.At(Daytime.Evening);
}
