namespace Tovana.Contents.Math.MN407.Scripts;

/// <summary>A fish or a hook with a number. Either can be carried to the other: it is a piece and a place at once.</summary>
public abstract class MN407Catch : Component
{
    private const float HomeSeconds = 0.2f;

    public int number;
    public LoosePiece piece = null!;
    public DropPlace place = null!;

    /// <summary>Whether it has found its partner.</summary>
    public bool IsClear { get; private set; }

    /// <summary>Whether nobody holds it.</summary>
    protected bool IsFree => !IsClear && piece.IsLoose;

    /// <summary>It hangs together with its partner from now on.</summary>
    public void Clear() => (IsClear, place.Room, piece.Enabled) = (true, 0, false);

    protected override void OnCreate()
    {
        place.Takes = other => !IsClear && other.Node.Get<MN407Catch>() is { } partner && partner.GetType() != GetType() && partner.number == number;
        piece.GoesHome = false;
        // Nothing is carried to itself.
        piece.OnBeginDragEvent += (_, _) => place.Room = 0;
        piece.Dropped += drop =>
        {
            Open();
            if (!drop.IsRight)
                piece.GoHome(HomeSeconds).Forget();
        };
        piece.CameHome += Open;
    }

    private void Open() => place.Room = IsClear ? 0 : 1;
}
