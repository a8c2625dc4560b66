namespace Tovana.Contents.Exp.E0963;

/// <summary>A lump of dung on its way. The child can take it out of its pipe.</summary>
public sealed class E0963_Stage07_Poop : LoosePiece
{
    private const float Size = 0.35f;

    private Dung _dung = null!;

    internal E0963_Stage07_PoopPipe CurrentPipe { get; set; } = null!;

    internal Tween? Slide { get; set; }

    public static E0963_Stage07_Poop Add(Node parent, int kind, int order)
    {
        var node = new Node("dung", parent);
        node.Area(new(130));
        return node.Add<E0963_Stage07_Poop>(poop => poop._dung = Dung.Add(node, new(0, -Dung.Largest.Y * Size / 2), kind, Size, order));
    }

    /// <summary>It's glad of every pipe, each time in a different way.</summary>
    public void Cry()
    {
        _dung.Cry(isQuiet: true);
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.kr_E0963_poop1.ExPick());
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        GoesHome = false;
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        Slide?.Kill();
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.c0262_01_waterpop);
        base.OnBeginDragContents(pointer);
    }
}
