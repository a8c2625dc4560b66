namespace Tovana.Contents.Exp.E1163;

/// <summary>The car has arrived, with all who ride in it.</summary>
public sealed class E1163_Summit : FennikExpStage
{
    private const float CarSize = 0.8f;
    private const int CarOrder = 15;

    public CableCar car = null!;

    public override void DeactivateStage()
    {
        car.ShowRiders(true);
        car.Leave(Node);
        base.DeactivateStage();
    }

    protected override Func<Storyboard> FirstFilm => UpTheMountain.IsOnTop;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FirstFilm, events: [new(UpTheMountain.ShowCar, Arrive)]);
        SoundLoader.PlayBgm(E1163_SoundKey.BGM002);
        CompleteStage();
    }

    /// <summary>They have got out, and stand beside it.</summary>
    private void Arrive()
    {
        car.ShowRiders(false);
        car.HangOn(UpTheMountain.Hook(Node.OverFilm()), CarSize, CarOrder);
    }
}
