namespace Tovana.Contents.Coding.C0662;

/// <summary>The first load comes, the crane turns once around, and the architect says hello.</summary>
public sealed class C0662LectureIntro : StageBase
{
    private const float LookSeconds = 1;

    public C0662CraneController crane = null!;

    protected override async Task Run()
    {
        crane.architect.figure.State.Set(0, "greeting", loop: true);
        await Task.WhenAll(Say(C0662_SoundKey.C0662LectureIntro), ShowSite());
        await Pause(LookSeconds);
        CompleteStage();
    }

    private async Task ShowSite()
    {
        await crane.cargoTruck.Arrive(Visit);
        await crane.TurnAround(Visit);
    }
}
