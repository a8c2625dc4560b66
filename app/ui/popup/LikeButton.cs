using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.Popup;

/// <summary>A heart at a card's corner. What the child pressed last is kept when the popup closes.</summary>
internal sealed class LikeButton
{
    private const float Size = 132;

    private static readonly Color s_off = Color.Rgb(0xC9C0DC);

    private readonly Image _card;
    private readonly IFavourites _favourites;
    private readonly string _code;
    private readonly bool _wasLiked;
    private bool _isLiked;
    private Image? _button;

    public LikeButton(Image card, IFavourites favourites, string code)
    {
        (_card, _favourites, _code) = (card, favourites, code);
        _isLiked = _wasLiked = favourites.IsLiked(code);
        Show();
    }

    /// <summary>A failure is logged and keeps nobody from going on.</summary>
    public async Task Keep()
    {
        if (_isLiked == _wasLiked)
            return;
        try
        {
            await _favourites.SetLiked(_code, _isLiked);
        }
        catch (Exception error)
        {
            Game.Current.Log.Exception(error, "[LikeButton]");
        }
    }

    private void Show()
    {
        _button?.Node.Destroy();
        _button = _card.RoundButton(Icons.Heart, _isLiked ? Palette.Red : s_off, Size, Flip).Place(new(0, 1), new(22, -22));
        PopupCanvas.Pop(_button);
    }

    private void Flip()
    {
        _isLiked = !_isLiked;
        Show();
    }
}
