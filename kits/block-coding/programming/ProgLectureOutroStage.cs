namespace Tovana.Modules.Programming;

/// <summary>The photo of what the child has programmed, and a friend who likes it.</summary>
public class ProgLectureOutroStage : PlavoCodingPrograming_OutroStage
{
    public ProgrammingGuide Guide = null!;

    /// <summary>What the friend says of the photo, then of how to go on, if that is a line of its own, and at the end.</summary>
    public string outroSoundKey = "NarLectureOutro1St", tickSoundKey = "", farewellSoundKey = "";

    protected override async Task Welcome()
    {
        await base.Welcome();
        await Guide.EnterAsync(Visit);
    }

    protected override async Task Admire(CancellationToken looking)
    {
        await Talk(Guide.figure, outroSoundKey, looking, Guide.animOutroNarration);
        if (tickSoundKey.Length > 0)
            await Talk(Guide.figure, tickSoundKey, looking, Guide.animOutroNarration);
    }

    protected override Task SayGoodbye()
    {
        Guide.OnLectureClear();
        return Say(farewellSoundKey);
    }
}
