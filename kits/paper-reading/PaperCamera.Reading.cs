using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.PaperReading;

/// <content>What it reads in a photo.</content>
public sealed partial class PaperCamera
{
    /// <summary>Takes a photo and looks for numbers in it.</summary>
    private async Task Read()
    {
        // The child sees itself mirrored, but no mirrored number can be read.
        using var seen = mirror.GetTexture2DFromCamera(1, isMirrored: false);
        Stage.CloseTurn();
        if (seen is null)
        {
            await LookAgain();
            return;
        }
        SoundLoader.PlaySfxFromKey(PaperReader_SoundKey.Shutter);
        SoundLoader.StopNarration();
        _texture?.Dispose();
        _texture = CutToFrame(seen);
        var unitsPerPixel = mirror.size.X / _texture.Width;
        photo.Sprite = new Sprite(_texture) { PixelsPerUnit = 1 / unitsPerPixel };
        Show(isPhoto: true);
        // Until it is read there is nothing to decide.
        againButton.IsSwitchedOn = doneButton.IsSwitchedOn = false;
        mirror.Stop();
        await Wait.Seconds(PhotoSeconds, Lifetime.Token);
        foreach (var word in await WordsIn(_texture))
            if (word is { text.Length: > 0, boundingBox: [[var left, var top], _, [var right, var bottom], ..] })
            {
                var middle = new Vector2(left + right - _texture.Width, _texture.Height - top - bottom) / 2;
                var number = PaperNumber.Add(sheet, word.text, middle * unitsPerPixel, new Vector2(right - left, bottom - top) * unitsPerPixel);
                Bind(number.Node, () => Bind(_large = number.ShowLarge(), static () => { }));
                _numbers.Add(number);
            }
        (againButton.IsSwitchedOn, doneButton.IsSwitchedOn) = (true, _numbers.Count > 0);
        if (_numbers.Count == 0)
        {
            _unread++;
            SoundLoader.PlayFromKey(PaperReader_SoundKey.WriteLarger);
            Stage.ReopenTurn();
            return;
        }
        SoundLoader.PlaySfxFromKey(PaperReader_SoundKey.NumberSeen);
        Stage.ReopenTurn();
        if (!Node.FindAbove<ShareData>()!.Node.GetOrAdd<PaperHabits>().IsFirst(PaperReader_SoundKey.PhotoTask))
            return;
        ShowNumber().Forget();
        await SoundLoader.Say(PaperReader_SoundKey.PhotoTask, Lifetime.Token);
    }

    /// <summary>Once the hand shows that a number in the photo can be touched, too, unless the child has touched something already.</summary>
    private async Task ShowNumber()
    {
        await Wait.Seconds(VainSeconds, Lifetime.Token);
        if (IsOpen && _numbers.Count > 0 && SoundLoader.IsSaying(PaperReader_SoundKey.PhotoTask))
            await Point(_numbers.ExPick().Node, Lifetime.Token);
    }

    /// <summary>The numbers in a photo. Whoever waits long for them hears that they are being read.</summary>
    private async Task<IReadOnlyList<CorvyOCRAPIWordInfo>> WordsIn(Texture texture)
    {
        var reading = APIManager.Instance.TextImageRecognition(Convert.ToBase64String(texture.ToJpeg()), HandwritingService.Photo).FirstOrDefaultAsync();
        Node? sign = null;
        if (await Task.WhenAny(reading, Wait.Seconds(SecondsToRead, Lifetime.Token)) != reading)
        {
            SoundLoader.PlayFromKey(Game.Random.Pick(s_reading));
            sign = sheet.Picture(Pictures.Get("hourglass not done"), default, SignHeight, SignOrder).Node;
            sign.PopUp();
        }
        try
        {
            return (await reading)?.corvyOcrApiResponseData?.words ?? [];
        }
        catch (APIException)
        {
            // Who can't read it has read nothing.
            return [];
        }
        finally
        {
            if (sign is not null)
            {
                sign.Destroy();
                SoundLoader.StopNarration();
            }
        }
    }

    /// <summary>What is seen in the frame, without what the camera sees beside it.</summary>
    private Texture CutToFrame(Texture seen)
    {
        var scale = MathF.Min(seen.Width / mirror.size.X, seen.Height / mirror.size.Y);
        var (width, height) = ((int)(mirror.size.X * scale), (int)(mirror.size.Y * scale));
        return seen.Cut(new((seen.Width - width) / 2, (seen.Height - height) / 2, width, height));
    }
}
