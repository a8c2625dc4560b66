namespace Tovana.Contents.Common.Video;

/// <summary>The entry of a lecture that is only watched. Nothing was done that could be celebrated: it ends with the film.</summary>
public sealed class CommonVideoEntry : PlavoVideoEntry
{
    protected override Task ShowLectureParticleCompleteView() => Task.CompletedTask;
}
