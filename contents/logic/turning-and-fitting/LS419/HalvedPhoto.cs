namespace Tovana.Contents.Logic.LS419;

/// <summary>Its right half is missing.</summary>
public sealed class HalvedPhoto : Photo
{
    private static readonly Picture s_gap = Picture.Draw("missing half of a photo", PhotoLook.Width / 2, PhotoLook.Height, static p =>
    {
        p.Fill(Craft.Box(0, 0, PhotoLook.Width / 2, PhotoLook.Height), Color.Rgb(0xF4EFE6));
        p.Draw(Pictures.Get("red question mark"), Rect.Around(default, new(150)));
    });

    private Node _gap = null!;

    private static Vector3 Gap => new(PhotoLook.Width / 4, 0, 0);

    /// <summary>The right half; of a flipped photo the same one, seen from behind.</summary>
    public override Picture PieceOf(PhotoLook look) => look.IsFlipped ? look.Draw().LeftHalf() : look.Draw().RightHalf();

    /// <summary>The half flies into the gap.</summary>
    public override Task Try(Node choice, CancellationToken token) => Bring(choice, Node.ToWorld(Gap), PhotoLook.Height, token);

    public override void ComeAlive()
    {
        base.ComeAlive();
        _gap.IsSwitchedOn = false;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _gap = Node.Picture(s_gap, Gap.AsVector2(), PhotoLook.Height, Still.SortingOrder + 1).Node;
    }
}
