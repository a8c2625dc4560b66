namespace Tovana.Contents.Exp.E2061;

/// <summary>Whoever is in the café likes whatever the child brings.</summary>
public sealed class HungryGuest : Component
{
    private const float InHand = 115;

    /// <summary>Cake, juice and coffee may come while it still eats.</summary>
    private const int Room = 4;

    private SkeletonRenderer _figure = null!;
    private ParticleSystem _joy = null!;
    private int _meals;

    /// <param name="order">Of the hearts that fly up.</param>
    internal static void Add(SkeletonRenderer figure, int order)
    {
        var hands = new Node("hands", figure.Node) { LocalPosition = new(0, 190, 0) };
        // Whoever sits there gets what is put before it on the table.
        hands.Area(new(280, 480), new(0, -50));
        hands.Add<DropPlace>(static place => (place.Takes, place.Wants, place.Room) = (static piece => piece.Node.Get<E2061_Food>() is not null, static _ => false, Room));
        figure.Node.Add<HungryGuest>(guest => (guest._figure, guest._joy) = (figure, figure.Node.Effect(Particles.Hearts, at: new(0, 300), order: order)));
    }

    /// <summary>Finishes what it has got, and is happy about it; with more in between, about the last.</summary>
    public async Task OnFood(Picture food, bool isDrink, CancellationToken token)
    {
        _meals++;
        _figure.Hold(food, InHand);
        SoundLoader.PlaySfxFromKey(isDrink ? E2061_SoundKey.e2061_drink : E2061_SoundKey.ld401_02_eat);
        await Wait.Seconds(_figure.State.PlayOnce("eat").Duration, token);
        if (--_meals > 0)
            return;
        _figure.Hold(null);
        _joy.PlayOnce();
        _figure.State.PlayOnce("clear");
    }
}
