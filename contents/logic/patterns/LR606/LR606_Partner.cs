namespace Tovana.Contents.Logic.LR606;

/// <summary>Waits in a window for what belongs to it.</summary>
public abstract class LR606_Partner : Component
{
    /// <summary>What is heard when it gets that.</summary>
    public string sound = "";

    /// <summary>What is heard when it gets something else, and while it waits.</summary>
    public string complaint = "";

    /// <summary>Where the other thing flies to, seen from here.</summary>
    public Vector2 goal;

    /// <summary>How high that jumps on its way. What is put on or into something goes straight there.</summary>
    public float hop = 100;

    /// <summary>How much larger or smaller that gets on its way: what is put on is as large as afterwards.</summary>
    public float fit = 0.7f;

    /// <summary>Whether it can't be carried to a card: a foot stays on its leg, and a baby with its mother.</summary>
    public bool stays;

    /// <summary>It has what belongs to it, and changes.</summary>
    public abstract Task Take();

    /// <summary>That was something else.</summary>
    public virtual void Refuse() => SoundLoader.PlaySfxFromKey(complaint);

    protected Task Pause(float seconds) => Wait.Seconds(seconds, Lifetime.Token);
}
