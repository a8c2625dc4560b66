namespace Tovana.Contents.Common.Video;

/// <summary>The entry of a lecture that is a single film: it ends with that, and nothing is celebrated.</summary>
public sealed class CommonVideoEntry : PlavoVideoEntry
{
    protected override Task ShowLectureParticleCompleteView() => Task.CompletedTask;
}
