namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>The basket for the harvest. It can be carried about, and a full one always takes one more plant: the last one makes room for it.</summary>
public sealed class MM413_Basket : DragObject
{
    private const int Most = 6, Inside = 1;
    private const float Height = 190, FallHeight = 70, FallSeconds = 0.6f;

    /// <summary>Where lies what falls out, seen from the basket.</summary>
    private static readonly Vector3 s_beside = new(66, -118, 0), s_next = new(-34, -22, 0);

    private SortingGroup _look = null!;
    private int _fallen;

    public DropPlace Place { get; private set; } = null!;

    public static MM413_Basket Add(Node garden, Vector2 at)
    {
        var node = new Node("basket", garden) { LocalPosition = new(at, 0) };
        node.Picture(Things.Basket(depth: Depth.Back), default, Height, order: Inside - 1);
        node.Picture(Things.Basket(depth: Depth.Front), default, Height, order: Inside + 1);
        node.Area(new(180, 200));
        return node.Add<MM413_Basket>(basket =>
        {
            (basket.Within, basket._look, basket.Place) = (Lawn.Under(Height / 2), node.Add<SortingGroup>(static look => look.SortingLayer = SortingLayers.Object), node.Add<DropPlace>());
            (basket.Place.Room, basket.Place.TakesAlong, basket.Place.Takes, basket.Place.Wants) = (Most + 1, true, static piece => piece is MM413_Plant, static _ => false);
            basket.Place.Spot = static i => new(((i % 3) - 1) * 42, -40 + (i / 3 * 24));
        });
    }

    /// <summary>A plant has come into it.</summary>
    public void Keep(MM413_Plant plant)
    {
        plant.Ground?.Clear();
        (plant.Ground, plant.Enabled, plant.CropOrder) = (null, false, Inside);
        if (Place.Pieces.Count > Most)
            LetFall((MM413_Plant)Place.Pieces[^2]);
    }

    /// <summary>A plant from the last visit lies in it again, or beside it if it is full.</summary>
    public void PutBack(MM413_Plant plant)
    {
        plant.ShowCrop(true);
        if (Place.Pieces.Count == Most)
        {
            LetFall(plant);
            return;
        }
        plant.Settle(Place);
        (plant.Enabled, plant.CropOrder) = (false, Inside);
    }

    protected override void OnUpdate() => _look.SortingOrder = Lawn.OrderAt(Node.LocalPosition.Y - (Height / 2));

    /// <summary>It lies on the lawn then, and can be given away.</summary>
    private void LetFall(MM413_Plant plant)
    {
        var garden = Node.Parent!;
        var place = Node.LocalPosition + s_beside + (s_next * (_fallen++ % 3));
        plant.Leave();
        SoundLoader.PlaySfxFromKey(MM413_SoundKey.MM413_put_3);
        plant.Node.SetParent(garden);
        plant.Enabled = true;
        plant.Node.JumpTo(garden.ToWorld(place), FallHeight, FallSeconds);
        plant.KeepHome(place);
    }
}
