namespace Tovana.Contents.Social.SE405;

/// <summary>The three corners of the room, each with its furniture and with the heap before it.</summary>
public static class SE405_Corners
{
    private const float Floor = -235, SeenFrom = -235, Turned = 16, Spread = 1.25f;
    private const int FurnitureOrder = 5, SignOrder = 7, ThingOrder = 20;

    /// <summary>The first number of each corner's kinds: nothing from one belongs into another.</summary>
    private const int ToyKinds = 0, ShoeKinds = 2, GarmentKinds = 5;

    /// <summary>Where the friend stands unless he is in the way.</summary>
    public static Vector2 FriendAt { get; } = new(-165, -350);

    public static SE405_Play Toys(Node world)
    {
        const float Height = 74, Apart = 74, ShelfHeight = 160;
        Vector2[] shelves = [new(-587, Floor + (ShelfHeight / 2)), new(-323, Floor + (ShelfHeight / 2))];
        Picture[] toys = [.. SE405_Furniture.Blocks, .. new[] { "elephant", "lion", "t-rex" }.Select(Pictures.Get)];
        Picture[] signs = [SE405_Furniture.Sign(SE405_Furniture.Tower), SE405_Furniture.Sign(Pictures.Get("paw prints"))];
        string[] wrong = [SE405_SoundKey.no_animal, SE405_SoundKey.no_block];
        Vector2[] heap = [new(-100, 34), new(52, 40), new(-22, -34), new(-26, 44), new(58, -30), new(-104, -32)];
        var play = new Node("toys", world) { LocalPosition = new(-440, -410, 0) };
        return play.Add<SE405_Play>(corner =>
        {
            (corner.task, corner.praise, corner.owner) = (SE405_SoundKey.kr_se405_mn_10, SE405_SoundKey.kr_se405_mn_03, SE405_SoundKey.toys_here);
            (corner.middle, corner.friendAt) = (new(-450, SeenFrom), new(-130, FriendAt.Y));
            corner.items = [.. toys.Select((toy, i) => Item(play, toy, ToyKinds + (i / 3), heap[i], Height, new(Height)))];
            corner.slots = [.. shelves.Select((shelf, kind) => Slot(world, ToyKinds + kind, shelf + new Vector2(0, 30), new(270, 240), static i => new((i - 1) * Apart, -45), wrong[kind]))];
            corner.told = [.. shelves.Select((shelf, kind) =>
            {
                world.Picture(Things.Cupboard(1, 270, 130), shelf, ShelfHeight, FurnitureOrder);
                return world.Picture(signs[kind], shelf + new Vector2(0, 116), 80, SignOrder).Node;
            })];
        });
    }

    public static SE405_Play Shoes(Node world)
    {
        const float Height = 78, Apart = 112, RackHeight = 56;
        Vector2 rack = new(62, Floor + (RackHeight / 2));
        Picture[] pairs = [.. new[] { "running-shoe", "hiking-boot", "thong-sandal" }.Select(SE405_Furniture.Pair)];
        string[] wrong = [SE405_SoundKey.no_trainers, SE405_SoundKey.no_boots, SE405_SoundKey.no_sandals];
        Vector2[] heap = [new(62, 20), new(-4, -32), new(-66, 22)];
        world.Picture(SE405_Furniture.Rack, rack, RackHeight, FurnitureOrder);
        var play = new Node("shoes", world) { LocalPosition = new(75, -420, 0) };
        return play.Add<SE405_Play>(corner =>
        {
            (corner.task, corner.praise, corner.owner) = (SE405_SoundKey.kr_se405_mn_11_2, SE405_SoundKey.kr_se405_mn_06_1, SE405_SoundKey.shoes_here);
            (corner.middle, corner.friendAt) = (new(40, SeenFrom), new(-215, FriendAt.Y));
            corner.items = [.. pairs.Select((pair, i) => Item(play, pair, ShoeKinds + i, heap[i], Height, new(110, Height)))];
            corner.slots = [.. pairs.Select((pair, i) =>
            {
                var at = rack + new Vector2((i - 1) * Apart, (RackHeight + Height) / 2 - 8);
                var place = Slot(world, ShoeKinds + i, at, new(Apart, 120), static _ => Vector2.Zero, wrong[i]);
                place.vacancies = [world.Picture(pair.Silhouette(Colors.Wood.Darker(0.3f).WithAlpha(0.55f)), at, Height, SignOrder).Node];
                return place;
            })];
            corner.told = [.. corner.slots.SelectMany(static slot => slot.vacancies)];
        });
    }

    public static SE405_Play Clothes(Node world)
    {
        // So narrow that the middle of each one is its own, though they lie upon each other.
        const float Height = 108, Width = 78, Apart = 100, RailHeight = 270;
        // So high their upper edge is on the hanger.
        float[] hang = [50, 32];
        Vector2[] rails = [new(365, Floor + (RailHeight / 2)), new(610, Floor + (RailHeight / 2))];
        Picture[] garments = [Pictures.Get("t-shirt"), Pictures.Get("coat").Tint(Colors.Red), Pictures.Get("jeans"), Pictures.Get("shorts")];
        string[] wrong = [SE405_SoundKey.no_trousers, SE405_SoundKey.no_top];
        Vector2[] heap = [new(-92, 8), new(46, 18), new(-28, -14), new(104, -16)];
        var play = new Node("clothes", world) { LocalPosition = new(480, -415, 0) };
        return play.Add<SE405_Play>(corner =>
        {
            (corner.task, corner.praise, corner.owner) = (SE405_SoundKey.kr_se405_mn_12, SE405_SoundKey.kr_se405_mn_07_2, SE405_SoundKey.clothes_here);
            (corner.middle, corner.friendAt) = (new(470, SeenFrom), new(250, FriendAt.Y));
            corner.items = [.. garments.Select((garment, i) => Item(play, garment, GarmentKinds + (i / 2), heap[i], Height, new(Width, Height)))];
            corner.slots = [.. rails.Select((rail, kind) =>
            {
                world.Picture(SE405_Furniture.Rail, rail, RailHeight, FurnitureOrder);
                var place = Slot(world, GarmentKinds + kind, rail, new(240, RailHeight), i => new((i - 0.5f) * Apart, hang[kind]), wrong[kind]);
                place.vacancies = [.. Enumerable.Range(0, 2).Select(i =>
                {
                    var at = rail + new Vector2((i - 0.5f) * Apart, 0);
                    world.Picture(Things.Hanger(), at + new Vector2(0, 88), 58, FurnitureOrder + 1);
                    return world.Picture(garments[kind * 2].Silhouette(Colors.Steel.WithAlpha(0.55f)), at + new Vector2(0, hang[kind]), Height, SignOrder).Node;
                })];
                return place;
            })];
            corner.told = [.. corner.slots.Select(static slot => slot.vacancies[0])];
        });
    }

    private static SE405_Item Item(Node heap, Picture picture, int kind, Vector2 at, float height, Vector2 area)
    {
        var thing = heap.Picture(picture, at, height, ThingOrder).Node;
        (thing.LocalAngles, thing.LocalScale) = (new(0, 0, at.X > 0 ? -Turned : Turned), new(Spread));
        thing.Area(area);
        return thing.Add<SE405_Item>(item => (item.pairNum, item.jumps) = (kind, kind < ShoeKinds));
    }

    private static SE405_Slot Slot(Node world, int kind, Vector2 at, Vector2 area, Func<int, Vector2> spot, string wrong)
    {
        var place = new Node("place", world) { LocalPosition = new(at, 0) };
        place.Area(area);
        return place.Add<SE405_Slot>(slot => (slot.pairNum, slot.Spot, slot.wrong) = (kind, spot, wrong));
    }
}
