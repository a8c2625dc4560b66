namespace Tovana.Contents.Exp.E2061;

/// <summary>Something to eat or to drink that the child brings to a guest.</summary>
public sealed class E2061_Food : Component
{
    private const float ArriveSeconds = 0.2f;

    public LoosePiece piece = null!;

    /// <summary>Whether it is drunk, and doesn't come back by itself: the coffee machine makes the next one.</summary>
    public bool isDrink, isMade;

    /// <summary>The key of what is said when it is only touched, or put where nobody gets it.</summary>
    public string line = "";

    /// <summary>While the guest who has got it still eats, the next one stands where it was.</summary>
    /// <param name="door">Behind it the next one can't be seen while it is shut.</param>
    public async Task BeServed(CancellationToken token, E2061_ClickPlayObject? door = null)
    {
        var guest = piece.Place!.Node.FindAbove<HungryGuest>()!;
        await Wait.Seconds(ArriveSeconds, token);
        Node.IsSwitchedOn = false;
        guest.OnFood(Node.Get<SpriteRenderer>()!.Sprite!.Picture!, isDrink, token).Forget();
        await piece.GoHome(0);
        if (isMade || door is { IsOpen: false })
            return;
        Node.IsSwitchedOn = true;
        Node.PopUp();
    }

    protected override void OnCreate()
    {
        piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E2061_SoundKey.c0262_01_waterpop);
        piece.Sounds("", E2061_SoundKey.c0162_07_down_02);
        piece.Slipped += _ => SoundLoader.PlayFromKeyIfNonePlaying(line);
    }
}
