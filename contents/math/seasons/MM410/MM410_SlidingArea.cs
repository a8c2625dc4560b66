namespace Tovana.Contents.Math.MM410;

/// <summary>A slope: whoever is put on its top with skis or the snow sledge slides down.</summary>
public sealed class MM410_SlidingArea : Component
{
    private const float Speed = 800;

    public Rect topArea, bottomArea;

    public static bool CanSlidingItem(FriendItem? item) => (EMM410_ObjectType?)item?.Type is EMM410_ObjectType.Ski or EMM410_ObjectType.SnowSleigh;

    public bool IsOnTop(MM410_Character character) => topArea.Contains(new(character.Node.Position.X, character.Node.Position.Y));

    /// <summary>Lets somebody slide who can, and tells whether that is so.</summary>
    public bool Sliding(MM410_Character character)
    {
        var start = character.Node.Position;
        if (!CanSlidingItem(character.Item) || !IsOnTop(character))
            return false;
        var goal = new Vector3(Game.Random.Range(bottomArea.Left, bottomArea.Right), Game.Random.Range(bottomArea.Bottom, bottomArea.Top), 0);
        SoundLoader.PlaySfxFromKey(MM410_SoundKey.mm410_05_slide);
        character.IsBusy = true;
        character.Face(goal);
        character.Ride(true);
        character.Node.MoveTo(goal, Vector3.Distance(start, goal) / Speed).Ease(Ease.InQuad).OnComplete(() =>
        {
            character.IsBusy = false;
            character.Ride(false);
        });
        return true;
    }
}
