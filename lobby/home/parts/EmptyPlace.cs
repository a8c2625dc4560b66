namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Fills a view that has nothing to show yet: a friend in its room who thinks of what will be there.</summary>
internal sealed class EmptyPlace : Component
{
    private const float Width = 1200, Height = 700, Radius = 70, FriendScale = 1.05f, SignSize = 150;

    public static EmptyPlace Create(Component view, SkeletonData friend, string sign)
    {
        var box = view.Box("Nothing").Fill();
        var room = box.Panel(Color.White, Radius, "Room").Place(Corner.Middle, new(0, -60), new(Width, Height)).Masked(Radius);
        var place = room.Image(new Sprite(Backdrops.ToyRoom.ToPicture())).Place(Corner.Bottom, new(0, 430));
        (place.Node.LocalScale, place.IsTarget) = (new(0.8f), false);
        TouchedFriend.Create(room, friend, Corner.Bottom, new(-60, 44), FriendScale, "curious");
        var thought = room.Image(new Sprite(Things.ThoughtBubble(330, 250))).Place(Corner.Bottom, new(130, 520));
        thought.Image(new Sprite(Pictures.Get(sign))).Place(Corner.Middle, new(0, 18), new(SignSize)).IsTarget = false;
        thought.IsTarget = false;
        return box.Node.Add<EmptyPlace>();
    }
}
