namespace Tovana.Contents.Math.MN618.Scripts;

/// <summary>A finished vehicle to play with: it greets when it is touched.</summary>
public sealed class MN618_Vehicle : DragObject
{
    public SkeletonRenderer figure = null!;

    /// <summary>The key of its horn, or whatever it has.</summary>
    public string greeting = "";

    /// <summary>Stays on the ground below it, where it flies.</summary>
    public Node? shadow;

    public Vector3 Middle => Node.Position + new Vector3(figure.Data!.Bounds.Center * figure.Size, 0);

    public void PlayGreeting()
    {
        if (figure.State.Current()?.Is("greeting") == true)
            return;
        figure.State.PlayOnce("greeting", then: "move");
        SoundLoader.PlaySfxFromKey(greeting);
    }

    protected override void OnLateUpdate()
    {
        if (shadow is not null)
            shadow.LocalPosition = shadow.LocalPosition with { X = Node.LocalPosition.X };
    }
}
