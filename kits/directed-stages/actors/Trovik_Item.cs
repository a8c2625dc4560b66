namespace Tovana.Modules.Common.Trovik;

/// <summary>What the child answers with: it is carried to the <see cref="Trovik_Slot"/> of the same pair number, or tapped.</summary>
public sealed class Trovik_Item : TrovikMultiInteractableObject, Trovik_IActorable
{
    private const float HomeSeconds = 0.45f, StrokeSeconds = 0.15f;

    /// <summary>By this name the script calls it.</summary>
    public string sequenceTag = "";

    /// <summary>An outline that is seen while it waits.</summary>
    public Node? stroke;

    private bool _knowsHome;

    public Trovik_Item()
    {
        GoesHome = true;
        CameHome += () =>
        {
            ShowStroke(true);
            Returned?.Invoke(this);
        };
    }

    /// <summary>It lies in its home again, whatever the child has done with it.</summary>
    internal event Action<Trovik_Item>? Returned;

    /// <summary>Which slot it belongs to. Where items are tapped, all from 1 on are right.</summary>
    public int PairNum { get; set; }

    public int Index { get; set; }

    /// <summary>Whether the child still can use it; brought to its slot it is of no more use.</summary>
    public bool Useable { get; set; } = true;

    /// <summary>Whether it is on its way home.</summary>
    public bool IsTweening => IsGoingHome;

    SequenceLayer Trovik_IActorable.SequenceLayer => SequenceLayer.Item;

    string Trovik_IActorable.SequenceTag => sequenceTag;

    protected override bool IsTouchable => Useable;

    /// <summary>From now on its home is here.</summary>
    public void UpdateOriginPos() => UpdateOriginPos(Node.Position);

    /// <param name="position">Its home in the world.</param>
    public void UpdateOriginPos(Vector3 position)
    {
        _knowsHome = true;
        KeepHome(Node.Parent?.ToLocal(position) ?? position);
    }

    /// <summary>Flies home in a curve; ends when it is there.</summary>
    public Task ComeBack() => GoHome(HomeSeconds);

    public void ShowStroke(bool enabled) => stroke?.ExFadeActive(enabled, StrokeSeconds);

    /// <summary>Shows or hides a part of it, if it has one of this name.</summary>
    public void SetActiveChild(string objectName, bool enabled)
    {
        if (Node.ExFindChildBfs(objectName) is { } child)
            child.IsSwitchedOn = enabled;
    }

    public void OnReset()
    {
        Game.Tweens.Kill(Node);
        Leave();
        (Node.LocalPosition, Useable) = (Home, true);
        this.OnActive(false);
        ShowStroke(true);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (!_knowsHome)
            UpdateOriginPos();
    }

    protected override Tween Homeward(float seconds) => TrovikTweenPresets.Comeback(Node, Node.Parent?.ToWorld(Home) ?? Home, seconds);
}
