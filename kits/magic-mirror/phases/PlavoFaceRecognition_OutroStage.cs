using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>A friend admires the photo, for as long as the child likes to look at it.</summary>
public sealed class PlavoFaceRecognition_OutroStage : PlavoCodingPrograming_OutroStage
{
    public SkeletonRenderer friend = null!;

    /// <summary>The key of what is heard first, if anything.</summary>
    public string opening = "";

    /// <summary>What the friend says of the photo; how the child ends; the goodbye.</summary>
    public string praise = "", task = "", farewell = "";

    protected override SkeletonRenderer Guest => friend;

    protected override void Greet() => SoundLoader.PlaySfxFromKey(opening);

    protected override async Task Admire(CancellationToken looking)
    {
        await Talk(friend, praise, looking, "success");
        await Talk(friend, task, looking);
    }

    /// <summary>The lecture ends meanwhile.</summary>
    protected override Task SayGoodbye()
    {
        friend.State.Set(0, "greeting", loop: true);
        SoundLoader.PlayFromKey(farewell);
        return Task.CompletedTask;
    }
}
