namespace Tovana.Modules.Common.Ruskel;

/// <summary>An effect that can be shown anywhere, with a sound of its own.</summary>
public class RuskelParticle : Component
{
    /// <summary>What is heard with it; empty for nothing.</summary>
    public string soundKeyOrNull = "";

    /// <summary>The particles on the node or below it.</summary>
    public ParticleSystem ParticleSystem => field ??= Node.Find<ParticleSystem>(Among.ShownBelow) ?? throw new InvalidOperationException($"\"{Node.Name}\" has no particles.");

    /// <summary>Shows it where it is, from the beginning.</summary>
    public void Show()
    {
        Node.IsSwitchedOn = true;
        ParticleSystem.PlayOnce();
        if (!string.IsNullOrWhiteSpace(soundKeyOrNull))
            SoundLoader.PlayFromKey(soundKeyOrNull);
    }

    public void Show(Vector3 position)
    {
        Node.Position = position;
        Show();
    }

    /// <summary>Shows it at a place, and lets it move with another thing from then on.</summary>
    public void Show(Node parent, Vector3 position)
    {
        Node.Position = position;
        Show(parent);
    }

    public void Show(Node parent)
    {
        Node.Parent = parent;
        Show();
    }

    public void Hide() => Node.IsSwitchedOn = false;
}
