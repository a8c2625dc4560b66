using Tovana.Contents.Logic.Photos;

namespace Tovana.Contents.Logic.LS607;

/// <summary>It hangs on its side, or upside down.</summary>
public sealed class TurnedPhoto : Photo
{
    private float _turn;

    public override Picture PieceOf(PhotoLook look) => PhotoLook.Bordered(look.Draw());

    /// <summary>Turns upright, so that both can be compared.</summary>
    public override Task Try(Node choice, CancellationToken token)
    {
        choice.Pulse();
        return Node.TurnLocalTo(0, Seconds).Finished(token);
    }

    public override Task Undo(Node choice, CancellationToken token) => Node.TurnLocalTo(_turn, Seconds).Finished(token);

    protected override void OnCreate()
    {
        base.OnCreate();
        _turn = Node.LocalAngles.Z;
    }
}
