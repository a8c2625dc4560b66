namespace Tovana.Contents.Logic.LR613;

/// <summary>A closed box that never stands still, and comes each time in another way.</summary>
public sealed class LR613_Box : Component
{
    private const float Far = 1300, HopHeight = 70, HopSeconds = 0.5f, ComeSeconds = 1.2f;

    /// <summary>Comes, and ends when it is there.</summary>
    /// <param name="way">It pops up, slides, hops, falls, or floats down.</param>
    public Task Come(int way)
    {
        var place = Node.Position;
        Node.IsSwitchedOn = true;
        Tween coming = way switch
        {
            0 => Node.PopUp(HopSeconds),
            1 => Node.MoveTo(place, ComeSeconds).From(place - new Vector3(Far, 0, 0)).Ease(Ease.OutCubic),
            2 => HopIn(place),
            3 => Node.MoveTo(place, ComeSeconds).From(place + new Vector3(0, Far, 0)).Ease(Ease.OutBounce),
            _ => FloatDown(place),
        };
        return coming.Finished(Lifetime.Token);
    }

    /// <summary>Something in it wants to get out.</summary>
    public void Hop() => Node.JumpTo(Node.Position, HopHeight, HopSeconds);

    private Tween HopIn(Vector3 place)
    {
        Node.Position = place - new Vector3(Far, 0, 0);
        return Node.JumpTo(place, HopHeight * 2, ComeSeconds, hops: 4);
    }

    private Tween FloatDown(Vector3 place)
    {
        Node.SpinBy(360, ComeSeconds * 1.5f);
        return Node.MoveTo(place, ComeSeconds * 1.5f).From(place + new Vector3(-Far / 3, Far / 1.5f, 0)).Ease(Ease.OutSine);
    }
}
