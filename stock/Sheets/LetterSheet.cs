namespace Tovana.Stock;

/// <summary>The letters that little children learn, and a greeting in every language.</summary>
internal static class LetterSheet
{
    private const float Width = 1600, Height = 1400, Line = 90;

    private static readonly Dictionary<string, string> s_greetings = new()
    {
        ["ko"] = "안녕하세요! 빨간 사과 3개를 바구니에 담아요.",
        ["en"] = "Hello! Put 3 red apples into the basket.",
        ["zh"] = "你好！请把3个红苹果放进篮子里。",
        ["es"] = "¡Hola! Pon 3 manzanas rojas en la cesta, niño.",
        ["pt"] = "Olá! Coloque 3 maçãs vermelhas na cesta.",
        ["fr"] = "Bonjour ! Mets 3 pommes rouges dans le panier, ça y est.",
        ["ja"] = "こんにちは！赤いりんごを3つ、かごに入れてね。",
        ["de"] = "Hallo! Lege 3 rote Äpfel in den großen Korb.",
        ["it"] = "Ciao! Metti 3 mele rosse nel cestino, perché sì.",
        ["id"] = "Halo! Masukkan 3 apel merah ke dalam keranjang.",
        ["tr"] = "Merhaba! 3 kırmızı elmayı sepete koy, şimdi değil İpek.",
    };

    public static Picture Draw(string[] words) => Picture.Draw("letters", Width, Height, static p =>
    {
        var y = (Height / 2) - 150;
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(Width, Height))), Color.Rgb(0xFFF3DD));
        Write("0123456789 +−×÷=", Fonts.Letters, 130);
        Write("Aa Bb Cc Dd Ee Ff Gg Hh Ii Jj Kk Ll Mm", Fonts.Letters, 68);
        Write("Nn Oo Pp Qq Rr Ss Tt Uu Vv Ww Xx Yy Zz", Fonts.Letters, 68);
        var locales = Game.Current.Locales;
        var chosen = locales.Selected.Value;
        foreach (var locale in Locales.All.DistinctBy(static locale => locale.Language))
        {
            locales.Selected.Value = locale;
            Write(s_greetings[locale.Language], "", 48);
        }
        locales.Selected.Value = chosen;

        void Write(string text, string font, float size)
        {
            p.Text(text, new Rect(-Width / 2, y, Width, Line), new TextStyle { Font = font, Size = size, Color = Colors.Ink });
            y -= Line;
        }
    });
}
