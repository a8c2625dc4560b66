namespace Tovana.Contents.Exp.E1762;

/// <summary>A whale shark that waits for its photo. Afterwards the photo hangs there.</summary>
public sealed class E1762_WhaleShark : PlavoEventScript_EventObject
{
    private const float FocusSeconds = 1.5f, FlashSeconds = 0.4f;
    private const int Order = 20;

    private static readonly Picture s_flash = Picture.Draw("flash of a camera", 200, 200, static p =>
    {
        for (var i = 0; i < 5; i++)
            p.Fill(Shape.Circle(100 - (i * 16)), Color.White.WithAlpha(0.35f));
    });

    private SkeletonRenderer _figure = null!;

    /// <summary>Some swim on the spot while they wait.</summary>
    private string _rest = "";

    private Node _flash = null!, _photo = null!;

    public static E1762_WhaleShark Add(E1762_AICodingStage stage, string kind, Vector2 at)
    {
        var cell = stage.Cell;
        // It looks at whoever comes.
        var figure = stage.Node.Figure(Animals.Get(kind), at + new Vector2(cell * 0.22f, -cell * 0.32f), order: Order, height: cell * 0.64f, looksLeft: true);
        return figure.Node.Add<E1762_WhaleShark>(own =>
        {
            (own._figure, own._rest) = (figure, Game.Current.Random.Pick(["idle", "swim"]));
            own._flash = figure.Node.Picture(s_flash, new(0, cell * 0.3f), cell * 1.6f, Order + 4).Node;
            own._photo = figure.Node.Picture(SharkPictures.Whole(kind).OnCard(Colors.Yellow, 200, 200), new(cell * 0.42f, cell * 0.1f), cell * 0.56f, Order + 3).Node;
        });
    }

    /// <summary>Nobody has taken its photo.</summary>
    public void Miss() => _figure.State.PlayOnce("wrong", then: _rest);

    protected override void OnInvoke() => _photo.ScaleTo(1, FocusSeconds).OnComplete(Flash);

    protected override void OnReset()
    {
        Game.Tweens.Kill(_photo);
        _flash.IsSwitchedOn = _photo.IsSwitchedOn = false;
        _figure.State.Set(0, _rest, loop: true);
    }

    private void Flash()
    {
        SoundLoader.PlaySfxFromKey(E1762_SoundKey.mm603_camera_2);
        _flash.IsSwitchedOn = _photo.IsSwitchedOn = true;
        _flash.ExFadeActive(false, FlashSeconds);
        _photo.PopUp();
        _figure.State.PlayOnce("greeting", then: _rest);
    }
}
