namespace Tovana.Contents.Math.MN603.Scripts;

/// <summary>An ornament is drawn from dot to dot, and then hangs on the tree.</summary>
public sealed class MN603_Stage : DotDrawingStage
{
    /// <summary>Hidden until all dots are joined.</summary>
    public SpriteRenderer ornament = null!;

    /// <summary>Where it hangs on the tree, and how large it is there.</summary>
    public Vector2 twig;
    public float sizeOnTree;

    protected override (string Dot, string Wrong, string Done) Sounds => (MN603_SoundKey.mn509_02_objectdrop, MN603_SoundKey.mn618_poing_4, MN603_SoundKey.C0562_outro_3);

    protected override string TaskKey => Index switch { 0 => MN603_SoundKey.kr_mn618_na_01_b, 1 => MN603_SoundKey.kr_mn618_na_02_b, _ => MN603_SoundKey.NextOrnament };

    protected override bool ShinesWhereToGoOn => true;

    protected override void OnCreate()
    {
        ornament.Color = Color.White.WithAlpha(0);
        // Whoever only touches the shining dot waits for something to come of it.
        dotController.Touched += static () => SoundLoader.PlayFromKeyIfNotSaying(DotDrawingStage_SoundKey.GoOn);
    }

    protected override async Task Finish()
    {
        // First the dots go.
        await Pause(0.5f);
        ornament.FadeTo(1, 1);
        await Pause(1);
        ornament.Node.Pulse(1.1f, 0.6f);
        await Say(MN603_SoundKey.ToTheTree[Index]);
        ornament.Node.MoveTo(twig, 1).Ease(Ease.InOutQuad);
        ornament.Node.ScaleTo(sizeOnTree, 1);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MN603_SoundKey.mn603_xmas);
        await Pause(0.5f);
        CompleteStage();
    }
}
