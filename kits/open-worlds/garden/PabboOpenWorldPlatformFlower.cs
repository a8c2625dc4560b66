namespace Tovana.Modules.OpenWorld;

/// <summary>
/// A flower that sways as soon as it is planted. At a tap it bounces and sparkles with the flowers beside it, and bees come to all of them.
/// </summary>
public class PabboOpenWorldPlatformFlower : PabboOpenWorldPlatformItem
{
    private const float Neighbourhood = 100, GrowSeconds = 0.7f;

    /// <summary>What is heard at a tap.</summary>
    public string tapKey = "";

    public ParticleSystem particleCorrect = null!;

    /// <summary>Where a bee sits on it.</summary>
    public Vector3 Blossom => Node.ExGetSeenMiddle() + new Vector3(0, 40, 0);

    public bool IsPlanted => Place is not null;

    protected override void OnCreate()
    {
        base.OnCreate();
        Node.Add<PabboSwing>(static swing => (swing.fAngle, swing.fSpeed, swing.Enabled) = (5, 1.6f, false));
        Node.Add<ClickableObject>().OnClick += (pointer, _) =>
        {
            // Whoever lets go of it has touched it, too.
            if (pointer.IsTap)
                Answer();
        };
        Settled += Grow;
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        Node.Get<PabboSwing>()!.OFF();
        base.OnBeginDragContents(pointer);
    }

    /// <summary>It comes out of the ground where it was planted.</summary>
    private void Grow()
    {
        Node.ScaleTo(1, GrowSeconds).From(new Vector3(1, 0.3f, 1)).Ease(Ease.OutBack);
        Node.Get<PabboSwing>()!.fLerp = Node.Position.X;
        Node.Get<PabboSwing>()!.ON();
        particleCorrect.PlayOnce();
    }

    private void Answer()
    {
        Interact.Above(Node)?.ClickInteraction();
        SoundLoader.PlaySfxFromKey(tapKey);
        React();
        foreach (var flower in Game.Scenes.FindAll<PabboOpenWorldPlatformFlower>().Where(flower => flower != this && flower.IsPlanted && Vector3.Distance(flower.Node.Position, Node.Position) < Neighbourhood))
            flower.React();
    }

    private void React()
    {
        Node.Pulse(1.2f);
        particleCorrect.PlayOnce();
        PabboOpenWorldBee.Call(this);
    }
}
