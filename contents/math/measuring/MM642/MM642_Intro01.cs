namespace Tovana.Contents.Math.MM642.Scripts;

/// <summary>A boy has found a ruler, and a girl shows him what its numbers are for.</summary>
public sealed class MM642_Intro01 : StageBase
{
    private const float Near = 465, CountSeconds = 0.7f, MoveSeconds = 1, GlowSeconds = 0.6f, ComesFrom = 560, ComeSeconds = 2, EndLineHeight = 130;

    public SkeletonRenderer boy = null!, girl = null!;
    public Ruler ruler = null!;
    public Node crayon = null!;

    /// <summary>How long the crayon is.</summary>
    public int cm;

    protected override async Task Run()
    {
        boy.State.PlayOnce("greeting");
        await Say(MM642_SoundKey.kr_mm642_po_01);
        GoNear();
        await Task.WhenAll(Say(MM642_SoundKey.kr_mm642_po_02), ruler.CountTo(ruler.Look.Marks, GlowSeconds, Visit));
        ruler.Glow(-1);
        GoBack();
        await girl.GoBy(-ComesFrom, Gait.Walk, MM642_SoundKey.lm403_01_walking_crop, Visit, ComeSeconds);
        girl.State.PlayOnce("clear");
        await Say(MM642_SoundKey.kr_mm642_fch7_01);
        GoNear();
        ruler.Glow(1);
        await Say(MM642_SoundKey.kr_mm642_fch7_03);
        ruler.Glow(-1);
        crayon.MoveTo(ruler.At(0), MoveSeconds);
        await Say(MM642_SoundKey.kr_mm642_fch7_04);
        await ruler.CountTo(cm, CountSeconds, Visit, static number => SpokenNumber.Say(number));
        var end = ruler.At(cm).AsVector2();
        Node.AddEndLine(end + new Vector2(0, EndLineHeight), end.Y, order: 30);
        GoBack();
        boy.State.PlayOnce("clear");
        girl.State.PlayOnce("clear");
        await Say(MM642_SoundKey.kr_mm642_po_05);
        SoundLoader.PlaySfxFromKey(MM642_SoundKey.c0761_cloth5_4);
        CompleteStage();
    }

    private static void GoNear() => Game.Current.Screen.MainCamera!.GoTo(new(new(0, Near - (Screen.Height / 2)), Near, Seconds: 0.6f));

    private static void GoBack() => Game.Current.Screen.MainCamera!.GoTo(new(Vector2.Zero, Seconds: 0.6f));

    protected override void OnCreate() => girl.Node.LocalPosition += new Vector3(ComesFrom, 0, 0);
}
