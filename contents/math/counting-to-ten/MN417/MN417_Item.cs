namespace Tovana.Contents.Math.MN417.Script;

/// <summary>One of the lights. A touch marks it as counted.</summary>
public sealed class MN417_Item : Component
{
    /// <summary>How large it is before it is lit.</summary>
    private const float Unlit = 0.6f;

    private static readonly Color s_dark = new(0.25f, 0.25f, 0.45f);

    /// <summary>The picture in the light, and the light around it. Both are dark until it is lit.</summary>
    public SpriteRenderer baseOBJ = null!, bulb = null!;

    /// <summary>The same thing, alive: it dances when all are counted.</summary>
    public SkeletonRenderer spine = null!;

    /// <summary>The mark of a touch.</summary>
    public Node touchOBJ = null!;

    /// <summary>Still dark, it gets as large as it will be.</summary>
    public void Grow() => Node.ScaleTo(Node.LocalScale / Unlit, 1).Ease(Ease.OutBack);

    public void LightUp()
    {
        baseOBJ.ColorTo(Color.White, 0.6f);
        bulb.ColorTo(Color.White, 0.6f);
    }

    /// <summary>All are counted: it shines in a colour of its own, and what is in it dances.</summary>
    public void Shine(Color color)
    {
        (baseOBJ.Enabled, spine.Node.IsSwitchedOn) = (false, true);
        spine.State.Set(0, "dance", loop: true);
        bulb.ColorTo(color.Lighter(0.65f), 0.5f);
    }

    public bool IsCounted
    {
        get => touchOBJ.IsSwitchedOn;
        set => touchOBJ.IsSwitchedOn = value;
    }

    public void Touch()
    {
        SoundLoader.PlaySfxFromKey(MN417_SoundKey.mn417_touchon_4);
        if (IsCounted)
            Node.SayNo();
        else
            Node.Pulse(1.25f);
        IsCounted = true;
    }

    protected override void OnCreate()
    {
        (IsCounted, spine.Node.IsSwitchedOn, baseOBJ.Color, bulb.Color) = (false, false, s_dark, s_dark);
        Node.LocalScale *= Unlit;
    }
}
