namespace Tovana.Contents.Math.MM643.Scripts;

/// <summary>Vezez shows his friends the new scale.</summary>
public sealed class MM643_Intro : StageBase
{
    private const float Near = 300;

    /// <summary>Vezez is the last one.</summary>
    public SkeletonRenderer[] characters = [];
    public DigitalScale scale = null!;

    protected override async Task Run()
    {
        characters[^1].State.PlayOnce("greeting");
        await Say(MM643_SoundKey.kr_mm643_po_01);
        var camera = Game.Screen.MainCamera!;
        camera.GoTo(new(scale.Display.AsVector2(), Near, Seconds: 0.6f));
        SoundLoader.PlaySfxFromKey(MM643_SoundKey.mn619_blink_1);
        await Explain(MM643_SoundKey.kr_mm643_po_03, scale.Node);
        camera.GoTo(new(Vector2.Zero, Seconds: 0.6f));
        foreach (var friend in characters)
            friend.State.PlayOnce("clear");
        await Say(MM643_SoundKey.kr_mm643_pk_03);
        CompleteStage();
    }
}
