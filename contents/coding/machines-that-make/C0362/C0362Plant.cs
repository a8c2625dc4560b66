/*
 * Lets a sprout bloom or wither in answer to the tool that worked on it. SetAnswer grows the plant
 * when the tool was right, and otherwise colours its parts brown and tips it over. Renew brings
 * back the sprout, its angle and its colour, so that the same plant can be tried again.
 */
namespace Tovana.Contents.Coding.C0362;

/// <summary>A sprout in a pot. With water it blooms, in the heat it withers.</summary>
public sealed class C0362Plant : C0362TargetObject
{
    private const int Sprout = 2;
    private const float StepSeconds = 0.16f, WitherSeconds = 0.7f, WitherDegrees = -68;

    private static readonly Color s_withered = Color.Rgb(0xC79A5B);

    public GrowingPlant plant = null!;

    public override ETool Id => ETool.Water;

    public override (string Done, string Wanted) Words => (C0362_SoundKey.PlantDone, C0362_SoundKey.PlantWanted);

    /// <summary>
    /// Searched anew at each use, so the colour reaches the sprites that the plant has at that
    /// moment.
    /// </summary>
    private IEnumerable<SpriteRenderer> Parts => plant.Node.FindAll<SpriteRenderer>();

    public override async Task SetAnswer(bool isRight, CancellationToken run)
    {
        SoundLoader.PlayFromKey(isRight ? C0362_SoundKey.C0362PlantSuccess : C0362_SoundKey.C0362PlantFail);
        if (isRight)
        {
            await plant.GrowTo(PlantKind.Steps, StepSeconds);
            return;
        }
        foreach (var part in Parts)
            part.Color = s_withered;
        await plant.Node.TurnLocalTo(WitherDegrees, WitherSeconds).Finished(run);
    }

    public override void Renew()
    {
        plant.Show(Sprout);
        plant.Node.LocalAngles = Vector3.Zero;
        foreach (var part in Parts)
            part.Color = Color.White;
    }
}
