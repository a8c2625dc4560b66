namespace Tovana.Contents.Math.MM410;

/// <summary>A frozen pond: whoever is put there with skates or the ice sledge skates about until the child takes them away.</summary>
public sealed class MM410_SkateArea : Component
{
    private const float ShortestWay = 300, Bow = 0.1f;
    private const int Draws = 10;

    private readonly Dictionary<MM410_Character, CancellationTokenSource> _inside = [];

    public LandPlace dropArea = null!;

    /// <summary>Where they skate.</summary>
    public Rect playArea;

    public static bool CanSkateItem(FriendItem? item) => (EMM410_ObjectType?)item?.Type is EMM410_ObjectType.Skate or EMM410_ObjectType.IceSleigh;

    public bool CanSkate(MM410_Character character) => CanSkateItem(character.Item) && dropArea.Holds(character.Node.Position);

    public bool Has(MM410_Character character) => _inside.ContainsKey(character);

    public void AddCharacter(MM410_Character character)
    {
        if (Has(character))
            return;
        var skating = CancellationTokenSource.CreateLinkedTokenSource(character.Lifetime.Token);
        _inside.Add(character, skating);
        Skate(character, skating.Token).Forget();
    }

    /// <summary>Somebody stops where they are.</summary>
    public void RemoveCharacter(MM410_Character character)
    {
        if (!_inside.Remove(character, out var skating))
            return;
        skating.Cancel();
        Game.Tweens.Kill(character.Node);
        character.Ride(false);
    }

    private async Task Skate(MM410_Character character, CancellationToken token)
    {
        character.Ride(true);
        while (!token.IsCancellationRequested)
        {
            var start = character.Node.Position;
            var goal = start;
            for (var i = 0; i < Draws && Vector3.Distance(start, goal) < ShortestWay; i++)
                goal = new(Game.Random.Range(playArea.Left, playArea.Right), Game.Random.Range(playArea.Bottom, playArea.Top), 0);
            var way = goal - start;
            var middle = start + (way / 2) + (Bow * new Vector3(-way.Y, way.X, 0));
            character.Face(goal);
            await character.Node.MoveAlong(Route.Smooth(start, middle, goal), way.Length() / Game.Random.Range(200f, 400f)).Ease(Ease.InOutSine).Finished(token);
        }
    }
}
