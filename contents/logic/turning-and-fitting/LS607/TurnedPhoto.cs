namespace Tovana.Contents.Logic.LS607;

/// <summary>It hangs on its side, or upside down.</summary>
public sealed class TurnedPhoto : Photo
{
    private const float BesideSize = 0.7f, Beside = 215;

    public override Picture PieceOf(PhotoLook look) => PhotoLook.Bordered(look.Draw());

    /// <summary>Turns upright.</summary>
    public override Task Try(Node choice, CancellationToken token)
    {
        choice.Pulse();
        return Node.TurnLocalTo(0, Seconds).Finished(token);
    }

    /// <summary>The print comes beside the photo, turned like it, so that both can be compared. The photo stays as it hangs.</summary>
    public override Task Compare(Node choice, CancellationToken token)
    {
        choice.TurnLocalTo(Node.LocalAngles.Z, Seconds);
        return Bring(choice, Node.Position - new Vector3(Beside, 0, 0), PhotoLook.Height * BesideSize, token);
    }
}
