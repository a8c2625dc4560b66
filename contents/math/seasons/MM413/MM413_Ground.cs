namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>A bed for one plant. Now and then a rock lies in it.</summary>
public sealed class MM413_Ground : Component
{
    private const float DigSeconds = 1.3f, TugSeconds = 1.5f, RockAside = 76;
    private const int Thrusts = 3;

    private static readonly Vector2 s_size = new(212, 96);
    private static readonly float[] s_rocks = [66, 78, 90];

    private int _order;
    private Node? _rock;
    private double _digsUntil;

    /// <summary>Told of each plant that the child has sown.</summary>
    public event Action<MM413_Plant>? OnPlantPlants;

    public DropPlace Place { get; private set; } = null!;

    public MM413_Plant? Plant { get; private set; }

    public bool HasRock => _rock is not null;

    public bool IsEmpty => Plant is null && !HasRock;

    public static MM413_Ground Add(Node garden, Vector2 at, int order)
    {
        var node = new Node("bed", garden) { LocalPosition = new(at, 0) };
        node.Picture(Things.GardenBed(s_size.X, s_size.Y), default, s_size.Y, order);
        // Not higher: the watering can behind it could not be taken again.
        node.Area(s_size + new Vector2(0, 30), new(0, 15));
        return node.Add<MM413_Ground>(ground =>
        {
            (ground._order, ground.Place) = (order + 1, node.Add<DropPlace>());
            (ground.Place.Takes, ground.Place.Wants) = (piece => ground.Plant is null && piece is MM413_Seed or MM413_Plant, static _ => false);
        });
    }

    /// <summary>A plant that stands there from now on.</summary>
    public MM413_Plant SetPlant(int type, float growth)
    {
        // It makes room, and still waits to be pulled out.
        _rock?.MoveLocalXTo(RockAside, 0.3f);
        Plant = MM413_Plant.Add(Node, type, growth, _order);
        (Plant.Ground, Plant.Node.LocalPosition) = (this, new(0, 4, 0));
        return Plant;
    }

    /// <summary>Seeds go into the soil.</summary>
    public void Sow(int type)
    {
        OnPlantPlants?.Invoke(SetPlant(type, 0));
        Dig(Plant!).Forget();
    }

    /// <summary>A grown plant is put into this bed.</summary>
    public void Move(MM413_Plant plant)
    {
        plant.Ground?.Clear();
        var type = plant.PlantType;
        plant.Leave();
        plant.Node.Destroy();
        Dig(SetPlant(type, MM413_Plant.MaxGrowth)).Forget();
    }

    /// <summary>A shovel digs, and then one sees the plant. There is only one shovel: where it has dug before, all is done then.</summary>
    private async Task Dig(MM413_Plant plant)
    {
        foreach (var other in Node.FindAbove<MM413_Stage>()!.garden)
            other._digsUntil = 0;
        _digsUntil = Game.Clock.Time + DigSeconds;
        SoundLoader.PlaySfxFromKey(MM413_SoundKey.MM413_plant_1);
        plant.Node.IsSwitchedOn = false;
        var shovel = Node.Picture(Things.Shovel(), new(0, 70), 150, _order).Node;
        shovel.PunchPlace(new(0, 34), DigSeconds, Thrusts);
        await Wait.Until(() => Game.Clock.Time >= _digsUntil, Lifetime.Token);
        shovel.Destroy();
        if (plant.IsAlive)
            plant.Node.PopUp();
    }

    /// <summary>Its plant has been harvested.</summary>
    public void Clear() => Plant = null;

    /// <summary>A rock comes out of the soil, a small one or a big one; a tap pulls it out.</summary>
    public void SpawnRock(Func<Node, Action, ClickableObject> whenTapped)
    {
        var rock = _rock = new Node("rock", Node) { LocalPosition = new(0, 24, 0) };
        var height = Game.Random.Pick(s_rocks);
        rock.Picture(Pictures.Get("rock"), new(0, (height - s_rocks[^1]) / 2), height, _order).FlipX = Game.Random.Chance(0.5f);
        rock.Area(new(100));
        rock.PopUp();
        whenTapped(rock, Pull);

        void Pull()
        {
            if (_rock is null)
                return;
            _rock = null;
            SoundLoader.PlaySfxFromKey(MM413_SoundKey.MM413_pluck_4);
            rock.Get<Collider>()!.Enabled = false;
            // It sits fast, and comes out only after some tugging.
            rock.PunchTurn(length: TugSeconds);
            rock.MoveBy(new(0, 160), 0.5f).After(TugSeconds);
            rock.ScaleTo(0, 0.5f).After(TugSeconds).OnComplete(rock.Destroy);
        }
    }
}
