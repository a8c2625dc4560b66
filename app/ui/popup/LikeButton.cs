using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.Popup;

/// <summary>A heart at a card's corner. What the child pressed last is kept when the popup closes.</summary>
internal sealed class LikeButton
{
    private const float Size = 132, LongestWait = 3;

    private static readonly Color s_off = Color.Rgb(0xC9C0DC);

    private readonly Image _card;
    private readonly string _code;
    private readonly Action _askForLogin;
    private bool _isLiked, _wasLiked;
    private Image? _button;

    /// <param name="card">Where it stands.</param>
    /// <param name="code">The lecture.</param>
    /// <param name="askForLogin">What a child can do for whom nothing is kept.</param>
    public LikeButton(Image card, string code, Action askForLogin)
    {
        (_card, _code, _askForLogin) = (card, code, askForLogin);
        _isLiked = _wasLiked = Favourites.IsLiked(code);
        Show();
    }

    /// <summary>Tells the server what has changed. Neither its refusal nor its silence keeps anybody from going on.</summary>
    public Task Keep() => _isLiked == _wasLiked ? Task.CompletedTask : Send(_isLiked).Within(LongestWait);

    private async Task Send(bool isLiked)
    {
        try
        {
            await Favourites.SetLiked(_code, isLiked);
            // The popup stays when the child may not play again: then only what differs from now on is told.
            _wasLiked = isLiked;
        }
        catch (Exception error)
        {
            Game.Current.Log.Exception(error, "[LikeButton]");
        }
    }

    private void Show()
    {
        _button?.Node.Destroy();
        _button = _card.RoundButton(Icons.Heart, _isLiked ? Palette.Red : s_off, Size, Flip, TouchSounds.Choice).Place(new(0, 1), new(22, -22));
        PopupCanvas.Pop(_button);
    }

    private void Flip()
    {
        if (GameDataManager.Instance.IsNotLoginUser())
        {
            _askForLogin();
            return;
        }
        _isLiked = !_isLiked;
        Show();
    }
}
