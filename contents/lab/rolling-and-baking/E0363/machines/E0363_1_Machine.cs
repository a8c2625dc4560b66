namespace Tovana.Contents.Exp.E0363;

/// <summary>The dough machine: it comes down to a case, and fills it out of one of its two tanks.</summary>
public sealed class E0363_1_Machine : Component
{
    private const float Way = 84, MoveSeconds = 1, PourSeconds = 0.5f, BeforeFull = 0.4f, LookSeconds = 0.6f;

    /// <summary>What runs out of it, drawn in white.</summary>
    public SpriteRenderer dough = null!;

    private float _up;

    /// <summary>Comes down, and fills a case with the dough that it is told.</summary>
    public async Task Cor_ResultShow(Cupcake cupcake, Flavour flavour, CancellationToken run)
    {
        SoundLoader.PlaySfxFromKey(E0363_SoundKey.servoin);
        await Node.MoveLocalYTo(_up - Way, MoveSeconds).Ease(Ease.InOutQuad).Finished(run);
        SoundLoader.PlaySfxFromKey(E0363_SoundKey.pour);
        dough.Color = CupcakePictures.ColorOf(flavour).Lighter(0.12f);
        dough.Node.IsSwitchedOn = true;
        await Wait.Seconds(PourSeconds, run);
        cupcake.Fill(flavour);
        cupcake.Node.Pulse(new Vector2(1.08f, 0.94f));
        SoundLoader.PlaySfxFromKey(E0363_SoundKey.boing);
        await Wait.Seconds(BeforeFull, run);
        dough.Node.IsSwitchedOn = false;
        await Wait.Seconds(LookSeconds, run);
    }

    public Task Rise(CancellationToken token)
    {
        dough.Node.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(E0363_SoundKey.servoout);
        return Node.MoveLocalYTo(_up, MoveSeconds).Ease(Ease.InOutQuad).Finished(token);
    }

    protected override void OnCreate()
    {
        _up = Node.LocalPosition.Y;
        dough.Node.IsSwitchedOn = false;
    }
}
