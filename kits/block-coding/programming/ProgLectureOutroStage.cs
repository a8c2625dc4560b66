namespace Tovana.Modules.Programming;

/// <summary>The photo of what the child has programmed, and a friend who likes it.</summary>
public class ProgLectureOutroStage : PlavoCodingPrograming_OutroStage
{
    public ProgrammingGuide Guide = null!;

    /// <summary>What the friend says of the photo, and at the end.</summary>
    public string outroSoundKey = "NarLectureOutro1St", farewellSoundKey = "";

    protected override async Task Admire(CancellationToken looking)
    {
        await Guide.EnterAsync(looking);
        await Talk(Guide.figure, outroSoundKey, looking, Guide.animOutroNarration);
    }

    protected override Task SayGoodbye()
    {
        Guide.OnLectureClear();
        return Say(farewellSoundKey);
    }
}
