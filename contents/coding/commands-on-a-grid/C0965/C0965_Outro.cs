using Tovana.Contents.Coding.C0965.Scripts;
using Tovana.Modules.Programming;

namespace Tovana.Contents.Coding.C0965;

/// <summary>All cleaning cars drive off to their work.</summary>
public sealed class C0965_Outro : StageBase
{
    private const float Way = 2300;

    /// <summary>How many seconds each takes, and how long it waits before.</summary>
    private static readonly (float Seconds, float After)[] s_drives = [(7, 0), (4, 1), (3.4f, 3)];

    public IReadOnlyList<CleaningCar> cars = [];
    public ProgrammingGuide vezez = null!;

    public C0965_Outro() => hasStar = false;

    protected override async Task Run()
    {
        cars[0].Start();
        foreach (var (car, (seconds, after)) in cars.Zip(s_drives))
            car.Node.MoveBy(new(Way, 0), seconds).Ease(Ease.InOutSine).After(after);
        await vezez.Praise(C0965_SoundKey.kr_c0965_po_16, stays: true, Visit);
        CompleteStage();
    }
}
