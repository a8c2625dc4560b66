using Tovana.Contents.Math.MN417.Scripts;

namespace Tovana.Contents.Math.MN417.Script;

/// <summary>One of the lights. A touch marks it as counted.</summary>
public sealed class MN417_Item : Component
{
    /// <summary>What it looks like, dark until it is lit.</summary>
    public SpriteRenderer baseOBJ = null!;

    /// <summary>The mark of a touch.</summary>
    public Node touchOBJ = null!;

    public void LightUp()
    {
        baseOBJ.ColorTo(Color.White, 0.6f);
        Node.Pulse(1.2f, 0.6f);
    }

    public void Touch()
    {
        SoundLoader.PlaySfxFromKey(MN417_SoundKey.mn417_touchon_4);
        if (touchOBJ.IsSwitchedOn)
            Node.ShakePlace(new(12, 0));
        else
            Node.Pulse(1.25f);
        touchOBJ.IsSwitchedOn = true;
    }

    protected override void OnCreate() => touchOBJ.IsSwitchedOn = false;
}
