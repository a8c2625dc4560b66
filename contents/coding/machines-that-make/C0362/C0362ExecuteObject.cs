namespace Tovana.Contents.Coding.C0362;

/// <summary>A tool of the lab. It waits above, and comes down to what it works on.</summary>
public sealed class C0362ExecuteObject : Component
{
    private const float Up = 620, MoveSeconds = 0.4f;

    /// <summary>The keys of what it sounds like when it comes, at work, and when it goes.</summary>
    public string enter = "", action = "", exit = "";

    /// <summary>Water or light, while it works.</summary>
    public Node stream = null!;

    private float _low;

    public async Task Enter(CancellationToken run)
    {
        SoundLoader.PlayFromKey(enter);
        await Node.MoveLocalYTo(_low, MoveSeconds).Ease(Ease.OutQuad).Finished(run);
    }

    public void Execute()
    {
        SoundLoader.PlayFromKey(action);
        stream.IsSwitchedOn = true;
    }

    public void Stop() => stream.IsSwitchedOn = false;

    public void Exit()
    {
        SoundLoader.PlayFromKey(exit);
        Node.MoveLocalYTo(_low + Up, MoveSeconds).Ease(Ease.InQuad);
    }

    protected override void OnCreate()
    {
        _low = Node.LocalPosition.Y;
        Node.LocalPosition += new Vector3(0, Up, 0);
        Stop();
    }
}
