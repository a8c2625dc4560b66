namespace Tovana.Contents.Coding.C0965;

/// <summary>All cleaning cars drive off to their work.</summary>
public sealed class C0965_Outro : StageBase
{
    private const float Way = 2300, Seconds = 6, ApartSeconds = 2;

    public IReadOnlyList<CleaningCar> cars = [];
    public ProgrammingGuide vezez = null!;

    protected override async Task Run()
    {
        await Pause(1);
        cars[0].Start();
        foreach (var (i, car) in cars.Index())
            car.Node.MoveBy(new(Way, 0), Seconds).Ease(Ease.Linear).After(i * ApartSeconds);
        await vezez.Praise(C0965_SoundKey.kr_c0965_po_16, stays: true, Visit);
        CompleteStage();
    }
}
