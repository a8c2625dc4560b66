namespace Tovana.Contents.Logic.LM606;

/// <summary>A topping, and where on the pizza it belongs.</summary>
public sealed class LM606_Topping : Component
{
    private const float HopHeight = 160, HopSeconds = 0.6f;

    public ToppingEnum toppingEnum;

    public LoosePiece piece = null!;

    /// <summary>Shows, once the topping is off, that something lay here.</summary>
    public DropPlace place = null!;

    private Vector3 _tray;

    /// <summary>Back onto the pizza.</summary>
    public async Task PutOn(CancellationToken token)
    {
        place.Node.IsSwitchedOn = false;
        if (piece.Place is not null)
        {
            // It lies where it belongs.
            piece.Leave();
            return;
        }
        await Node.JumpTo(place.Node.Position, HopHeight, HopSeconds).Finished(token);
    }

    /// <summary>Over to the tray, from where the child takes it.</summary>
    public async Task TakeOff(CancellationToken token)
    {
        place.Node.IsSwitchedOn = true;
        place.Node.ExSetAlpha(1);
        await Node.JumpTo(Node.Parent!.ToWorld(_tray), HopHeight, HopSeconds).Finished(token);
        piece.KeepHome();
    }

    protected override void OnCreate()
    {
        _tray = Node.LocalPosition;
        Node.LocalPosition = place.Node.LocalPosition;
        place.Node.IsSwitchedOn = false;
    }
}
