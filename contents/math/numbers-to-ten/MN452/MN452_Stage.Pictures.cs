namespace Tovana.Contents.Math.MN452;

/// <content>The picture of the fullest jar, and the end.</content>
public sealed partial class MN452_Stage
{
    /// <summary>The child sees what is kept before the bugs fly home.</summary>
    private async Task ShowPicture(Texture picture)
    {
        SoundLoader.PlaySfxFromKey(MN452_SoundKey.c0363_08_shutter);
        var size = new Vector2(PictureHeight * picture.Width / picture.Height, PictureHeight);
        var paper = Picture.Draw($"paper of a picture {size}", size.X + 60, size.Y + 60, p => p.Solid(Craft.Box(0, 0, size.X + 50, size.Y + 50, 12), Color.White, 8));
        var frame = Node.Picture(paper, Game.Screen.MainCamera!.Node.Position.AsVector2(), order: PictureOrder).Node;
        new Node("picture", frame).Add<SpriteRenderer>(own =>
            (own.Sprite, own.SortingLayer, own.SortingOrder) = (new Sprite(picture) { PixelsPerUnit = picture.Height / size.Y }, SortingLayers.Object, PictureOrder + 1));
        frame.PopUp();
        await Say(MN452_SoundKey.PictureKept);
        await Say(await LearnCount());
        await Pause(LookSeconds);
        frame.ExFadeActive(false, CloseSeconds);
        await Pause(CloseSeconds);
    }

    /// <summary>Tells how far the child has counted, and whether there was more to count.</summary>
    private Task<string> LearnCount()
    {
        var counted = _most * hunt.Each;
        string[] words = counted == 1 ? [MN452_SoundKey.CountedOne] : [MN452_SoundKey.CountedTo, $"{NumberWords.Of(counted)}!"];
        return SoundLoader.Join(_most < hunt.Bugs ? [.. words, MN452_SoundKey.MoreNextTime] : words);
    }

    private async Task End()
    {
        if (_isEnding)
            return;
        _isEnding = true;
        // The bugs may just be on their way out.
        await Wait.Until(() => Interact!.CanInteract, Visit);
        Interact!.CanInteract = false;
        refreshButton.IsSwitchedOn = false;
        Lift(true);
        await Pause(GrowSeconds);
        // An empty jar has nobody to show, and nobody to let go.
        if (Count > 0)
            main.TakePicture();
        AllDone();
        await ShowPicture(main.Picture!);
        number.Node.Pulse(1.5f, 1);
        if (Count > 0)
            await SetFree();
        await SoundLoader.Quiet(Visit);
        await CompleteStage(MN452_SoundKey.mn401_02_stageclear);
    }
}
